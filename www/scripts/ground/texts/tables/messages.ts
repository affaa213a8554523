/*
 * Maps names used in code to the messages and labels for accounts, companies, users, jobs and
 * required fields. Each constant copies its text from phrases while the module is evaluated, so
 * the language must be loaded first and a later change of language leaves the constants as they
 * are. Most names stand alone as exports, while the password messages are grouped in validate.
 * Many phrase keys are cut short or differ just by a number at the end, so the name on the left is
 * the better guide to where a message belongs.
 */
import { phrases } from '../dictionary.ts'

/**
 * The abbreviation and the full name of a company have separate messages whose keys differ only in
 * the ending _2. Both are strings, so the compiler does not notice if they are swapped.
 */
export const csCompanyNameAbbrInUse = phrases.AccountNotCreatedCom
export const csCompanyNameInUse = phrases.AccountNotCreatedCom_2
/**
 * One of three messages for an email address already in use: this one belongs to creating an
 * account, csemailNotUpdateInUse to changing an address and csemailNotUpdateAccountHolderInUse to
 * changing that of the account holder.
 */
export const csemailInUse = phrases.AccountNotCreatedEma
export const csemailNotUpdateInUse = phrases.ItIsNotPossibleToUpd
export const csUserNotCreated = phrases.UserNotCreatedPlease
export const csCompanyNotCreated = phrases.CompanyNotCreated
export const csCompanyNameAbbrRequired = phrases.CompanyNameAbbreviat
export const csUserCreatedAdmin = phrases.PUserCreatedP
export const csUserCreatedAdminInfo = phrases.PThisUserHasNoRolesS066
export const csCompanyCreatedAdmin = phrases.PCompanyCreatedP
/**
 * From here to csUserRestored the messages come in pairs, the failure before the success. A new
 * action of this kind needs both.
 */
export const csPasswordNotChanged = phrases.PYourPasswordCouldNo
export const csPasswordChanged = phrases.PYourPasswordHasBeen
export const csUserNotUnlocked = phrases.PTheUserCouldNotBeUn
export const csUserUnlocked = phrases.PTheUserHasBeenUnloc
export const csCompanyNotDeleted = phrases.PTheCompanyCouldNotB
export const csCompanyDeleted = phrases.PTheCompanyHasBeenDe
export const csUserNotDeleted = phrases.PTheUserCouldNotBeDe
export const csUserDeleted = phrases.PTheUserHasBeenDelet
export const csUserNotRestored = phrases.PTheUserCouldNotBeRe
export const csUserRestored = phrases.PTheUserHasBeenResto
export const csUserEdited = phrases.PTheUserNameBeenUpda
export const csUserEmailEdited = phrases.PTheUserEmailAddress
/**
 * Covers a failed edit of a user in general. A failed change of the email address has its own text
 * in csUserEmailNotEdited, whose key differs by _2.
 */
export const csUserNotEdited = phrases.PSorryItHasNotBeenPo
export const csUserNotDeletedIfAccRole = phrases.PThisUserHasTheRoleO
export const csAccountHolderDetailsEdited = phrases.PAccHolderDetailsEdited
export const csAccountHolderNotEdited = phrases.PAccHolderDetailsNotEdited
export const csJobsNotMoved = phrases.PTheJobsCouldNotBeMo
export const csJobsMoved = phrases.PTheJobsHaveBeenMove
export const csCompanyNameRequired = phrases.CompanyNameIsRequire
/**
 * The code says inspection where the user reads job; csInspection below follows the same rule.
 * Keep the word inspection out of the texts and the word job out of these names, or the two sides
 * become hard to match.
 */
export const csInspectionRequired = phrases.JobIsRequired
export const csMasterTestInstrumentRequired = phrases.TestInstrumentIsRequ
export const csCircuitMasterNameRequired = phrases.CircuitTemplateIsReq
export const csMasterPersonNameRequired = phrases.ContactIsRequired
export const csuserNameRequired = phrases.UsernameIsRequired
export const csuserIDRequired = phrases.PleaseSelectAUser
/**
 * The user whose jobs are moved away and the user who receives them have separate prompts. The
 * keys are the same up to _2, so check the direction when touching either line.
 */
export const csuserIDFromRequired = phrases.PleaseSelectAUserToM
export const csuserIDToRequired = phrases.PleaseSelectAUserToM_2
export const csCompanyIDRequired = phrases.PleaseSelectACompany
export const csfirstNameRequired = phrases.FirstNameIsRequired
export const cslastNameRequired = phrases.LastNameIsRequired
export const csTelephoneRequired = phrases.TelephoneIsRequired
export const csemailRequired = phrases.EmailIsRequired
export const csroleNameRequired = phrases.RoleNameIsRequired
export const csgroupNameRequired = phrases.GroupNameIsRequired
export const csuserSelectionIsRequired = phrases.ThereIsNoUserSelecte
export const cslastRole = phrases.ThisIsTheLastRoleFor
export const cslastAccountManager = phrases.YouMustHaveAtLeastOn
export const cseveryoneGroup = phrases.YouCannotRemoveAUser
export const csdefaultGroup = phrases.ThisIsTheDefaultGrou
export const cslastGroup = phrases.ThisIsTheLastGroupFo00
/**
 * These four are nouns for kinds of records, not whole messages. Their names differ from what
 * users read: a circuit master is shown as a circuit template and a master person as a contact.
 */
export const csInspection = phrases.Job
export const csMasterTestInstrument = phrases.TestInstrumemt
export const csCircuitMaster = phrases.CircuitTemplate
export const csMasterPerson = phrases.Contact_2
export const csNoConnectionChangeStatus = phrases.PYouCannotChangeStatus
export const csNoConnectionChangePage = phrases.PYouCannotAccessThis
export const csNoConnectionCannotGetResultsTILogs = phrases.PYouCannotGetTIlogs
export const csLocalDataRemoved = phrases.AllOrvantaDataOnTh
export const csLocalDataNotRemoved = phrases.ItHasNotBeenPossible_2
/**
 * Separate from csRefuseLogin further down, which has a phrase of its own. Changing one wording
 * does not change the other.
 */
export const csRefuseLiveLogin = phrases.YouCannotLoginAgainW
export const csDefaultPATRegulationsNotUpdated = phrases.DefaultPATRegulationsNotUpdated
export const csVerifyEmail = phrases.VerifyYourEmail
export const csReceiveEmail = phrases.PWelcomeToOrvantaP
export const csUserIDNotValidTitle = phrases.IncorrectUserID
export const csUserIDNotValid = phrases.PTheUserIDSuppliedDo
export const csCompleteRegistration = phrases.CompleteYourRegistra
export const csCompanyNameAbbrTitle = phrases.GiveAnAbbreviationFo
export const csCompanyNameAbbrLabel = phrases.CompanyAbbreviationC
export const csuserNameTitle = phrases.YourNameWillAppearAl
export const csfirstNameLabel = phrases.FirstName
export const cslastNameLabel = phrases.LastName
export const csCompanyNameLabel = phrases.CompanyName
export const csphoneNoLabel = phrases.PhoneNumber
export const cscreateAccountNow = phrases.LogInUsingTheEmailAd
export const csbtnAccountCreate = phrases.VerifyYourEmailAndGo
export const cspostCodeLabel = phrases.Postcode
export const csEmailVerified = phrases.ThanksWeJustNeedAFew
export const csUserNotFound = phrases.UserNotFound
export const csUserNotFoundPara = phrases.TheUserAccountCouldN
export const csSelectARegion = phrases.PleaseSelectRegion
export const csAccountNotCreated = phrases.AccountNotCreatedPle
export const csAccountCreated = phrases.PAccountCreatedPleas
export const csUserCreated = phrases.PYouWillBeSentAVerif
export const csAcceptTermsofService = phrases.PleaseTickToAgreeToT
export const csemailNotUpdateAccountHolderInUse = phrases.ItIsNotPossibleToUpdAccountEmail
export const csuserFromNameRequired = phrases.UsernameToMoveJobsFr
export const csuserToNameRequired = phrases.UsernameToMoveJobsTo
export const csnameRequired = phrases.YourNameIsRequired
export const csmessageRequired = phrases.MessageIsRequired
export const csoutcomeRequired = phrases.OutcomeIsRequired
/**
 * Going by its key, the text asks for a whole number, so it does not suit a field that accepts
 * decimals.
 */
export const csnumberRequired = phrases.InputMustBeAWholeNum
export const csscheduleItemRequired = phrases.ScheduleItemIsRequir
export const csUser = phrases.User
export const csMessageNotCreated = phrases.PYourMessageCouldNot
export const csMessageCreated = phrases.PYourMessageHasBeenS48
export const csUserEmailNotEdited = phrases.PSorryItHasNotBeenPo_2
export const csAccountHolderEmailEdited = phrases.PAccHolderEmailEdited
export const csAccountHolderEmailNotEdited = phrases.PAccHolderEmailNotEdited
export const csConfirmLogoutMsg = phrases.PLoggingOutWillSaveY
export const csRefuseLogin = phrases.ItIsNotPossibleToLog
export const csConfirmOfflineSaveBeforeLogout = phrases.WouldYouLikeToSaveOf

/**
 * Messages for password fields, read as members of one object. The plain, new and confirm fields
 * each have their own text for being empty, and a mismatch has one text for a password and another
 * for a new password. cspasswordSent is the exception, as it reports a success.
 */
export const validate = {
  cspasswordMatchRequired: phrases.ThePasswordMustMatch,
  csnewPasswordMatchRequired: phrases.TheConfirmNewPasswor,
  cspasswordSent: phrases.YourPasswordHasBeenS,
  cspasswordRequired: phrases.PasswordIsRequired,
  csconfirmPasswordRequired: phrases.ConfirmPasswordIsReq,
  cscurrentPasswordRequired: phrases.CurrentPasswordIsReq,
  csnewPasswordRequired: phrases.NewPasswordIsRequire,
  csconfirmNewPasswordRequired: phrases.ConfirmNewPasswordIs,
  cspasswordLengthRequired: phrases.PasswordMustBeAtLeas,
}
