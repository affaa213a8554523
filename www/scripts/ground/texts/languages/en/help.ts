/*
 * Holds the English help texts as one flat object of keys and values, built once when the module
 * loads. Most entries are plain strings, some with HTML inside. Others are whatever the helpers
 * from markup.ts return for the text passed to them, or templates that insert the company details,
 * a page link or the support link. Some values are fragments to be joined to other text, such as
 * OptionalHelpInsertLink, which starts with a space, so spaces at the ends matter. The index
 * module merges this object with the other families and derives its key type from the property
 * names, so renaming a key here also changes PhraseKey.
 */
import { companyDetails, companyValue, noticesIn, pageLink } from '../../markup.ts'
import { supportLink } from '../../support.ts'

/**
 * The helpers are made once, with the English words for close and help handed in from here, so the
 * entries below pass only their own content. The infoPop helper takes a side first, 'bottom' or
 * 'left' in this module, and then the HTML; the other three are called with the text alone. This
 * line must stay above the help object: its literal calls the helpers while the module is loading,
 * and a const that is read before its own line has run throws a ReferenceError, which would stop
 * the module from loading.
 */
const { note, well, infoPop, supplyBoardWarning } = noticesIn({ close: 'Close', help: 'Help' })

/**
 * Shared end of the sentence in the five personal override texts: address, telephone, email,
 * accreditation and logo. It starts in lower case and without a space because each template
 * supplies the words and the space before it, as in "This logo replaces the company logo on
 * reports for jobs where ...". It ends with a colon because the result of companyValue for that
 * same detail follows straight after the closing paragraph tag. A change of wording here therefore
 * has to read well after all five openings. OptionalCompAddressDetailsHelp doesn't use it, since
 * it describes the company's own details.
 */
const onReports =
  'on reports for jobs where you are the inspector, authoriser, constructor or designer. Leave it blank to use the company details:'

/** In-page help, guided help, help desk, articles and videos. */
export const help = {
  videoNotAvailable: 'Videos cannot be played offline. Please make sure that you have an internet connection.',
  beaconNotAvailable: 'Articles are not available offline. Please make sure that you have an internet connection.',

  PThisTableAllowsYou2:
    '<p>Work through the installation item by item and set the outcome of each one.</p><p>You can add observations here, on each board or on the Installation Observations page.</p>',
  PThisTableAllowsYouT:
    '<p>Work through the installation item by item, set the outcome of each one and add observations.</p><p>You can also add observations on each board or on the Installation Observations page.</p>',
  PInDieserTabelleKon:
    '<p>Check the installation item by item, set each outcome and add observations.</p><p>You can also add observations on each board or on the Installation Observations page.</p>',
  PObservationsHaveBee12:
    '<p>Observations have been recorded against the existing installation.</p><p>This certificate is valid because these observations are outside the scope of the work recorded in this certificate.</p><p>However, if these are C1, C2 or FI observations, it is recommended that these are corrected immediately.</p>',
  PObservationsHaveBe2:
    '<p>Observations have been recorded because you have found faults in this installation.</p><p>This certificate is not valid until these faults have been resolved.</p>',
  AssessmentContradictsFindings:
    'This installation has observations coded C1, C2 or FI, so its condition is unsatisfactory. Change the assessment, or resolve the observations.',
  AssessmentMissing:
    'This report has no overall assessment yet, so it says neither satisfactory nor unsatisfactory. Choose one first.',
  ThisTableAllowsYouTo:
    'Set the outcome of each item on the schedule of inspections, and add observations where needed.',
  ThisTableAllowsYouTo_2: 'Set whether each item conforms to the standard, and record the details of any deviation.',
  ThisTableAllowsYouTo_3:
    'Answer each item of the checklist for the fire alarm certificate, and add comments where needed.',
  ThisTableAllowsYouTo_4:
    'Set the outcome of each item of the emergency lighting inspection, and add comments where needed.',
  ThisTableAllowsYouTo_5: 'Answer each item of the fan maintenance inspection, and add comments where needed.',
  ThisTableAllowsYouTo_6:
    'Set the outcome of each item of the solar photovoltaic inspection, and add comments where needed.',
  ThisTableAllowsYouT2:
    'Set the outcome of each item of the solar photovoltaic inspection, and add comments where needed.',
  ThisTableAllowsYouTo_7: 'Answer each item of the fire alarm acceptance procedures, and add comments where needed.',
  AClassInfoPopHrefJav01231: infoPop(
    'bottom',
    '<p>This table shows all observations of the job.</p><p>C1, C2, C3 and FI items are printed in the observations section of the report. Pass, N/V and N/A items are printed as notes at its end.</p>',
  ),
  AClassInfoPopHrefJav01232: infoPop(
    'bottom',
    '<p>Record notes and problems that you find while testing. Note, N/V and N/A items are printed in the notes section.</p><p>Some C1, C2 and C3 items are created automatically from failing values. Together with your own C1, C2, C3, FI and LIM items they form a snagging list: resolve and delete them all before you issue the certificate.</p>',
  ),
  AClassInfoPopHrefJav016: infoPop(
    'left',
    '<p>Record and view observations for this board and its circuits.</p><p>For the whole installation go to `Installation Observations`, for the checklist go to `Inspection Schedule`.</p>',
  ),
  AClassInfoPopHrefJav012: infoPop(
    'left',
    '<p>Record and view observations for the whole installation.</p><p>For one board and its circuits open the board and go to `Obs`, for the checklist go to `Inspection Schedule`.</p>',
  ),
  IfYouWantYouCanRecor:
    'You can record the person who authorised the certificate for your own records. The name is not printed on the certificate.',
  DivClassAlertAlertBl: note(
    '<p>Contacts that you add to this address can be chosen on the client, constructor, designer, inspector and installation pages. Tick the boxes on the contact form to choose where.</p><p>To add a contact, select <strong>View Contacts</strong>, then <strong>New</strong>.</p>',
  ),
  DivIdSupplyboardwarn: supplyBoardWarning(
    'This board will not be displayed in reports. Fill in the ‘Supply to board’ details if you want it to appear in reports.',
  ),
  DivClassAlertAlertB2: note(
    '<p>Enter the readings that you take at the board here. Readings of the circuits belong in their own test results.</p>',
  ),
  DivClassAlertAlertB3: note(
    '<p>A certificate is created for a circuit only when its <strong>Create cert</strong> box is ticked. The box is ticked as soon as you fill in any of its details.</p>',
  ),
  DivClassAlertAlertB4: note(
    '<p>A certificate is created for this circuit only when the <strong>Create cert</strong> box is ticked. The box is ticked as soon as you fill in any of its details.</p>',
  ),
  DivClassAlertAlertB5: note(
    '<p>Only circuits that are marked as ring final circuits in their details are shown here.</p><p>AoC stands for absence of continuity.</p>',
  ),
  PFillInYourNameSigna:
    '<p>Fill in your name, signature and address. Only you can choose this contact in your jobs.</p><p>The contact has the name of your user account, which cannot be changed here.</p>',
  UserDetailsHelp: well(
    '<p>Your name and signature are printed on reports when you are chosen as the inspector, authoriser, constructor or designer.</p>',
  ),
  OptionalUserAddressDetailsHelp: well(
    `<p>This address replaces the company address ${onReports}</p>${companyValue('address', 'Company Address has not been added.')}`,
  ),
  OptionalCompAddressDetailsHelp: well(
    `<p>These details are used on reports unless a user has entered their own in My Profile.</p>${companyDetails}`,
  ),
  OptionalPhoneDetailsHelp: well(
    `<p>This telephone number replaces the company number ${onReports}</p>${companyValue('telephone', 'Company Telephone Number has not been added')}`,
  ),
  OptionalEmailDetailsHelp: well(
    `<p>This email address replaces the company email address ${onReports}</p>${companyValue('email', 'Company Email has not been added')}`,
  ),
  OptionalAccrDetailsHelp: well(
    `<p>This accreditation replaces that of the company ${onReports}</p>${companyValue('accreditation', 'Company Accreditiation Details have not been added.')}`,
  ),
  OptionalLogoDetailsHelp: well(
    `<p>This logo replaces the company logo ${onReports}</p>${companyValue('logo', 'Company Logo has not been added.')}`,
  ),
  OptionalHelpInsertLink: ` can be added or edited on the ${pageLink('myprofile-helpwell-link', 'Company Profile')} page.`,
  OptionalHelpInsertLink2: `<p>If you need help, write to ${supportLink}.</p>`,
  OptionalHelpInsertMustBeAccMan: 'You must be an Account Manager to edit company details',
  OptionalHelpInsertNoAccrDetails: 'No company accreditation logo has been added',
  OptionalHelpInsertNoCompLogo: 'No company logo has been added',
  OptionalHelpNoDetailsAdded: '<p>No details have been added.</p>',
  NoTestGroupYet: 'Nothing here yet. To create a test group, select <strong>New</strong> in the menu.',
  // Continued with what the table lists: "... your first circuit".
  OnTableHelpMessage: 'Nothing here yet. Select the button above to add your first',
  OnTableNoFilterHelpMessage: 'No job matches your filters. Clear the filters above the columns to see all jobs.',
  OnTableNoFilterHelpMessage2:
    'Nothing matches your filters. Clear the filters above the columns to see the whole list.',
  OnTableNoFilterHelpMessagePAT:
    'No appliance matches your filters. Clear the filters above the columns to see all appliances.',

  WelcomeToOrvanta: 'Welcome to Orvanta. To create a job, select <strong>New job</strong>.',
  ToOpenAJobClickIts: 'To open a job, select its <strong>name</strong>.',
  OnceYouveOpenedA:
    'Once you have opened a job, <strong>Current Jobs</strong> in the main menu takes you back to the jobs list.',
  CheckOutTheActions:
    'Look at the <strong>actions</strong> at the end of each row. For example, you can create a job by copying one.',
  YouCanJumpToAny:
    'You can jump to any section of a job with the <strong>in-job menu</strong>. On a phone, <strong>Sections</strong> opens it.',
  GoAnywhereInTheJob:
    'The menu takes you anywhere in the job. For example, select <strong>Boards</strong> for the boards table.',
  YouCanPreviewYourR:
    'You can <strong>preview</strong> your report or certificate at any time. This needs an internet connection.',
  OrYouCanStepThrough: 'Or you can step through the whole job page by page with <strong>Next</strong>.',
  ToGetBackToTheJobsP:
    'To get back to the jobs list, select <strong>Current Jobs</strong>, or <strong>Close job</strong> in the in-job menu.',
  ToCreateANewBoard: 'To create a board, select <strong>New board</strong>.',
  ToEditABoardClick: 'To edit a board, select its <strong>name</strong>.',
  YouCanScrollUpDown: 'You can scroll tables up, down and <strong>sideways</strong>.',
  ClickIntoAnyOfTheCel: '<strong>Circuits</strong>, RCDs and observations of a board open from its row too.',
  ButtonsOnTheMenu:
    '<strong>Details</strong>, <strong>Circuits</strong>, <strong>RCDs</strong> and <strong>Obs</strong> take you to the parts of the board.',
  ToGoBackToTheBoar: 'To go back to the boards table, select <strong>Back to Boards</strong>.',
  OrUseTheInJobMenu: 'Or use the <strong>in-job menu</strong> to go straight to another section.',
  MyProfileHelpPop1:
    'Here you can change your <strong>password</strong> and upload an image of your <strong>signature</strong>.',
  MyProfileHelpPop2:
    'Add other details and logos here only if they are <strong>different</strong> from those of your company.',
  CompProfileHelpPop1:
    'Add your company details and the logos of your <strong>company</strong> and <strong>accreditation body</strong> here. They are used for every user who has not entered their own in My Profile.',

  ImageOfAddJob: 'The add job button',
  ImageOfJobLink: 'The name of a job in the jobs list',
  ImageOfJobsMenu: 'The Current Jobs button',
  ImageOfJobsTable: 'The buttons at the end of a row in the jobs list',
  ImageOfHamburgerM: 'The menu icon',
  ImageOfBoardsSelect: 'Boards selected in the menu',
  ImageOfPreviewRep: 'Preview report selected in the menu',
  ImageOfNextButton: 'The Next button',
  ImageOfJobsMenuB: 'The Current Jobs button',
  ImageOfAddBoard: 'The add board button',
  ImageOfBoardLink: 'The name of a board in the boards table',
  ImageOfBoardsTable: 'The boards table',
  ImageOfBoardNavM: 'The buttons of a board',
  ImageOfBoardsButt: 'The Boards button',

  FAQMainTitleAccMan: 'Account management',
  FAQSubTitleUsrsAcc: 'Users and account',
  FAQArticleCreateUsers: 'How do I create users?',
  FAQArticleDelRestUsrs: 'How do I delete or restore a user?',
  FAQArticleChangeEmail: 'How do I change the email address of a user?',
  FAQArticleChangePswd: 'How do I change a password?',
  FAQArticleSetUpAcc: 'How do I set up my account?',
  FAQAssigningRolestoUsers: 'How do I give roles to users?',
  FAQSubTitleSigsLogos: 'Signatures, logos and company colour',
  FAQArticleAddCompLogo: 'How do I add my company logo?',
  FAQArticleAddAccrLogo: 'How do I add the logo of my accreditation body?',
  FAQArticleAddSig: 'How do I add my signature?',
  FAQArticleColourCerts: 'How do I change the colour of my certificates?',
  FAQArticleFindRGB: 'How do I find the RGB value of my company colour?',
  FAQSubTitleSupport: 'Support and help desk',
  FAQArticleGetHelp: 'How do I get help?',
  FAQArticleOVversion: 'Which version of Orvanta do I have?',
  FAQArticleReportBugs: 'How do I report a problem?',
  FAQArticleSuggestion: 'How do I suggest a new feature?',
  FAQMainTitleJobsMan: 'Jobs',
  FAQSubTitleCreateJobs: 'Creating jobs',
  FAQArticleChangeReportType: 'How do I change the type of a job?',
  FAQArticleCopyJob: 'How do I copy a job?',
  FAQArticleCopyJobAndTests: 'How do I copy a job with its test results?',
  FAQArticleReissueJob: 'How do I re-issue a job?',
  FAQArticleInterfacevsCert: 'Why do the screens look different from the certificate?',
  FAQSubTitleManJobs: 'Managing jobs',
  FAQArticleArchiveJob: 'How do I archive a job?',
  FAQArticleWorkflow: 'How do jobs go from current to approved?',
  FAQSubTitlePrevJobs: 'Previewing, printing and sending',
  FAQArticlePreviewRep: 'How do I preview a report?',
  FAQArticlePrintRep: 'How do I print a report?',
  FAQArticleEmailRep: 'How do I email a report?',
  FAQArticlePDFRep: 'How do I save a report as a PDF?',
  FAQSubTitleCerts: 'Certificates and reports',
  FAQArticleCertsOffered: 'Which certificates can I create?',
  FAQArticleBS7671: 'Does Orvanta comply with BS 7671?',
  FAQArticleOVSaveTime: 'How does Orvanta save me time?',
  FAQElectricalVehicleChargingPoints: 'Certifying electric vehicle charging points',
  FAQAmendment2andtheEICandEICR: 'Amendment 2 and the EIC and EICR',
  FAQPartPNotification: 'Notifying work under Part P',
  FAQSubTitleDataStore: 'Data storage',
  FAQArticleDataConcerns: 'Where is my data stored?',
  FAQDataNotdeleting: 'Why is my data not deleted from the device?',
  FAQSubTitleTeamWork: 'Working as a team',
  FAQArticleJobMultipleUsrs: 'Can several users work on one job?',
  FAQMainTitleBrdsCcts: 'Boards and circuits',
  FAQSubTitleCctTemp: 'Circuit templates',
  FAQArticleCreateCctTemps: 'How do I create circuit templates?',
  FAQArticleUsingCctTemps: 'How do I use circuit templates?',
  FAQSubTitleCreateCcts: 'Creating circuits',
  FAQArticleMaxZs: 'How is the maximum Zs worked out?',
  FAQUsingMenusToNavigate: 'Finding your way',
  FAQNavigateWiththeInJobMenu: 'Using the in-job menu',
  FAQCreateAndEditBoards: 'Creating and editing boards',
  FAQHowToEnterDistributionBoardDetails: 'How do I enter the details of a distribution board?',
  FAQKZRConnectAndDownloading: 'Connecting your KZR',
  FAQSendMeasurementsFromKZRW3: 'Sending measurements from the KZR-W3',
  FAQContactAndAddresses: 'Contacts and addresses',
  FAQCreateAndEditContacts: 'Creating and editing contacts',
  FAQImportingContactsAndAddressesByCSV: 'Importing contacts and addresses from a CSV file',
  FAQMainTitleOffline: 'Working offline',
  FAQSubTitleOfflineWrk: 'Working offline',
  FAQArticleWorkOffline: 'Can I work offline?',
  FAQArticleLoginOffline: 'Can I log in offline?',
  FAQArticleOpenJobOffline: 'How do I open a job offline?',
  FAQArticleOfflineRules: 'What should I remember when I work offline?',
  FAQTopTipWorkingOfflineInApp: 'Top tip: working offline in the app',
  FAQWorkingOfflineinBrowser: 'Working offline in a browser',
  FAQWorkingOfflineInAppNeedToKnow: 'Working offline in the app: what you need to know',

  GettingStarted: 'Getting started',
  FindingYourWayAround: 'Finding your way around',
  UsingTheMenu: 'Using the menu',
  CreateABoard: 'Create a board',
  ManageJobs: 'Manage jobs',
  SearchJobs: 'Search jobs',
  CircuitsFillTheBlank: 'Circuits: fill the blanks',
  CopyAJob: 'Copy a job',
  DeletingArchivingAJo: 'Deleting and archiving a job',
  VideoExampleEICR: 'My first EICR',
  VideoPATGettingStarted: 'Appliance testing: getting started',
  VideoReissueJob: 'Re-issue a job',
  VideoRQM550: 'Import results from your RQM550',
  HowToW3: 'Use your KZR-W3',
  HowToRQM330Connect: 'Connect your RQM330',
  HowToRQM330Test: 'Test with your RQM330',
}
