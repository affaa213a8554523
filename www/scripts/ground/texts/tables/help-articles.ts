/*
 * Builds the topics of the support page as a tree of headers, groups and articles, with titles and
 * article ids already in the user's language. The group helper turns phrase keys into texts, and
 * the Article type lets the compiler refuse an article that has no id. Texts are read while the
 * module is evaluated, so a language loaded later does not reach the tree.
 */
import { type PhraseKey, phrases } from '../dictionary.ts'

/**
 * Keeps a phrase key only if the same key with ID at its end exists too. Keys without such a
 * partner map to never, which vanishes from the union when the mapped type is indexed.
 * FAQArticleMaxZs is accepted because FAQArticleMaxZsID is also a phrase key. A new article
 * therefore needs both phrases before it can be listed.
 */
type Article = { [K in PhraseKey]: `${K}ID` extends PhraseKey ? K : never }[PhraseKey]

/**
 * The title may be any phrase key, as groups have no id of their own. Articles keep the order of
 * the arguments.
 */
const group = (title: PhraseKey, ...articles: Article[]) => ({
  topicGroupTitle: phrases[title],
  topicArticles: articles.map((article) => ({
    topicArticleTitle: phrases[article],
    // Each language may point to its own version of an article.
    topicURLid: phrases[`${article}ID`],
  })),
})

/** The support page: topics, their groups and the articles of the knowledge base */
export const helpScoutArticles = [
  {
    topicMainHeaderTitle: phrases.FAQMainTitleAccMan,
    topicGroups: [
      group(
        'FAQSubTitleUsrsAcc',
        'FAQArticleCreateUsers',
        'FAQArticleDelRestUsrs',
        'FAQArticleChangeEmail',
        'FAQArticleChangePswd',
        'FAQArticleSetUpAcc',
        'FAQAssigningRolestoUsers',
      ),
      group(
        'FAQSubTitleSigsLogos',
        'FAQArticleAddCompLogo',
        'FAQArticleAddAccrLogo',
        'FAQArticleAddSig',
        'FAQArticleColourCerts',
        'FAQArticleFindRGB',
      ),
      group(
        'FAQSubTitleSupport',
        'FAQArticleGetHelp',
        'FAQArticleOVversion',
        'FAQArticleReportBugs',
        'FAQArticleSuggestion',
      ),
    ],
  },
  {
    topicMainHeaderTitle: phrases.FAQMainTitleJobsMan,
    topicGroups: [
      group(
        'FAQSubTitleCreateJobs',
        'FAQArticleChangeReportType',
        'FAQArticleCopyJob',
        'FAQArticleCopyJobAndTests',
        'FAQArticleReissueJob',
        'FAQArticleInterfacevsCert',
      ),
      group('FAQSubTitleManJobs', 'FAQArticleArchiveJob', 'FAQArticleWorkflow'),
      group(
        'FAQSubTitlePrevJobs',
        'FAQArticlePreviewRep',
        'FAQArticlePrintRep',
        'FAQArticleEmailRep',
        'FAQArticlePDFRep',
      ),
      group(
        'FAQSubTitleCerts',
        'FAQArticleCertsOffered',
        'FAQArticleBS7671',
        'FAQArticleOVSaveTime',
        'FAQElectricalVehicleChargingPoints',
        'FAQAmendment2andtheEICandEICR',
        'FAQPartPNotification',
      ),
      group('FAQSubTitleDataStore', 'FAQArticleDataConcerns', 'FAQDataNotdeleting'),
      group('FAQSubTitleTeamWork', 'FAQArticleJobMultipleUsrs'),
    ],
  },
  {
    topicMainHeaderTitle: phrases.FAQMainTitleBrdsCcts,
    topicGroups: [
      group('FAQSubTitleCctTemp', 'FAQArticleCreateCctTemps', 'FAQArticleUsingCctTemps'),
      group('FAQSubTitleCreateCcts', 'FAQArticleMaxZs'),
      group('FAQUsingMenusToNavigate', 'FAQNavigateWiththeInJobMenu'),
      group('FAQCreateAndEditBoards', 'FAQHowToEnterDistributionBoardDetails'),
      group('FAQKZRConnectAndDownloading', 'FAQSendMeasurementsFromKZRW3'),
    ],
  },
  {
    topicMainHeaderTitle: phrases.FAQContactAndAddresses,
    topicGroups: [group('FAQCreateAndEditContacts', 'FAQImportingContactsAndAddressesByCSV')],
  },
  {
    topicMainHeaderTitle: phrases.FAQMainTitleOffline,
    topicGroups: [
      group(
        'FAQSubTitleOfflineWrk',
        'FAQArticleWorkOffline',
        'FAQArticleLoginOffline',
        'FAQArticleOpenJobOffline',
        'FAQArticleOfflineRules',
        'FAQTopTipWorkingOfflineInApp',
        'FAQWorkingOfflineinBrowser',
        'FAQWorkingOfflineInAppNeedToKnow',
      ),
    ],
  },
]
