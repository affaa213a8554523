import { phrases } from '../dictionary.ts'

/** Steps of the guided help: jobs list (4), in-job menu (5), boards table (4), a board's circuits (3), profiles (3) */
export const helpPopupSubText = [
  phrases.WelcomeToOrvanta,
  phrases.ToOpenAJobClickIts,
  phrases.OnceYouveOpenedA,
  phrases.CheckOutTheActions,
  phrases.YouCanJumpToAny,
  phrases.GoAnywhereInTheJob,
  phrases.YouCanPreviewYourR,
  phrases.OrYouCanStepThrough,
  phrases.ToGetBackToTheJobsP,
  phrases.ToCreateANewBoard,
  phrases.ToEditABoardClick,
  phrases.YouCanScrollUpDown,
  phrases.ClickIntoAnyOfTheCel,
  phrases.ButtonsOnTheMenu,
  phrases.ToGoBackToTheBoar,
  phrases.OrUseTheInJobMenu,
  phrases.MyProfileHelpPop1,
  phrases.MyProfileHelpPop2,
  phrases.CompProfileHelpPop1,
]

/** Captions of the step images */
export const helpPopupAssets = {
  welcome: [phrases.ImageOfAddJob, phrases.ImageOfJobLink, phrases.ImageOfJobsMenu, phrases.ImageOfJobsTable],
  navmenu: [
    phrases.ImageOfHamburgerM,
    phrases.ImageOfBoardsSelect,
    phrases.ImageOfPreviewRep,
    phrases.ImageOfNextButton,
    phrases.ImageOfJobsMenuB,
  ],
  boards: [phrases.ImageOfAddBoard, phrases.ImageOfBoardLink, phrases.ImageOfBoardsTable, phrases.ImageOfBoardsTable],
  cct: [phrases.ImageOfBoardNavM, phrases.ImageOfBoardsButt, phrases.ImageOfHamburgerM],
}
