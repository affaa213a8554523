import type { Texts } from '../../dictionary.ts'

export const questions: Texts['questions'] = {
  csDeleteConfirmTitle: 'Потвърждение на изтриването',
  csReplaceConfirmTitle: 'Потвърждение на замяната',
  csSaveConfirmTitle: 'Потвърждение на запазването',
  csUpdateConfirmTitle: 'Потвърждение на актуализирането',
  csNotSavedConfirmTitle: 'Не може да се запази офлайн',
  csDuplicateConfirmTitle: 'Потвърждение на повтарящото се име',
  csDuplicateArchiveTitle: 'Потвърждение на архивирането',
  csSettingConfirmTitle: 'Потвърждение на настройката',
  csChangeConfirmTitle: 'Потвърждение на промяната',
  csResetConfirmTitle: 'Потвърждение на нулирането',
  csOpenJobConfirmTitle: 'Потвърждение на отварянето на поръчка',
  csDeleteContactConfirmTitle: 'Потвърждаване',
  csConnectionExpiredConfirmTitle: 'Връзката е изтекла',
  csSignaturesConfirmTitle: 'Добавяне на подписи',
  csAreYouSureConfirmTitle: 'Сигурни ли сте?',
  csCopyResultsConfirm: 'Потвърждение на копирането на резултатите',
  csCopyResultsMsg:
    'Като изберете OK, поемате отговорност да проверите дали копираните резултати от изпитванията са верни за всеки токов кръг.',
  csDeleteConfirm: 'Искате ли да изтриете: {0} „{1}“?',
  csDeleteConfirmGeneral: 'Искате ли да изтриете това ({0})?',
  csDeleteConfirmboard: 'Искате ли да изтриете: {0} „{1}“ на табло „{2}“?',
  csDeleteConfirmboardSolar: 'Искате ли да изтриете: {0} „{1}“ на блок „{2}“?',
  csDeleteConfirmFrom: 'Искате ли да изтриете: {0} „{1}“ (от: {2})?',
  csDeleteConfirmInUse: '{0} се използва от: {1}. Искате ли да го изтриете въпреки това?',
  csConfirmDuplicate: 'Вече съществува: {0} „{1}“. Искате ли да създадете още един запис {2}?',
  csConfirmDuplicateMultiple: 'Вече имате {0}: {1} {2}',
  csConfirmSetcircuitIR:
    'Искате ли да зададете тази стойност за съпротивлението на изолацията на всички съществуващи токови кръгове на това табло?',
  csConfirmChange: 'Искате ли да промените това: {0}?',
  csConfirmUpdate: 'Искате ли да актуализирате {0} в „{1}“?',
  csConfirmUpdateNoName: 'Искате ли да актуализирате „{1}“?',
  ChoiceHasOwnChecklist:
    'Друг избор има собствен контролен списък, в който не се прехвърлят всички досегашни отговори. Искате ли да смените избора?',
  csConfirmReset: 'Искате ли данните ({0}) да се върнат към стойностите ({1}) на {2}?',
  csConfirmUnset: 'Искате ли да премахнете всичко ({0}) за: {1}?',
  csConfirmChangeOutcome:
    'При промяна на „{0}“ се премахва текущото съдържание на „{1}“. Искате ли да промените „{0}“?',
  csConfirmRCDChange:
    'RCD на този токов кръг е RCBO, но стандартът на защитния му апарат не е за RCBO. Искате ли да премахнете RCD от токовия кръг?',
  csConfirmVersionLoad: 'Има нова версия на Orvanta. Искате ли да я заредите сега?',
  csConfirmSignatures: 'Искате ли да добавите подписи към този протокол?',
  csConfirmSetDefaults:
    'Задавате стойностите по подразбиране за: {0}. Като изберете OK, потвърждавате, че сте проверили всяка точка. Резултатите, които се различават от стойностите по подразбиране, ще бъдат променени.',
  csConfirmOverWriteResults:
    'Искате ли да използвате избраното ({0})? Резултатите от изпитванията ({1}) ще бъдат презаписани с тези от избраното ({0}).',
  csConfirmMoveToArchive:
    'Само потребител с ролята Account Manager може да възстанови поръчка от архива. Искате ли да архивирате тази поръчка?',
  csValues: 'стойности',
  csUnsetsoIT: 'списъкът на проверките',
  csUnsetlighting: 'системата за аварийно осветление',
  csUnsetFire: 'пожароизвестителната система',
  csConfirmDeleteContacts:
    '<p>При излизане можете да премахнете контактните лица от това устройство. Те се изтеглят отново при следващото Ви влизане и дотогава не са достъпни офлайн.</p><p>Искате ли да ги премахнете сега?</p>',
  csConfirmDeleteUser: 'Искате ли да изтриете този потребител?',
  csConfirmEditUsr:
    'Промяната на името на потребител го променя във всичките му протоколи. Искате ли да промените името?',
  csConfirmEditUsrEmail:
    'Промяната на имейл адреса на потребител променя и потребителското му име: той ще влиза с новия адрес. Искате ли да го промените?',
  csConfirmEditAccountHolderDetails: 'Искате ли да актуализирате данните за собственика на акаунта?',
  csConfirmEditAccountHolderTelDetails: 'Искате ли да актуализирате телефонния номер на собственика на акаунта?',
  csConfirmEditAccountHolderEmail: 'Искате ли да актуализирате имейл адреса на собственика на акаунта?',
  csConfirmObservation: 'констатация',
  csConfirmDupContactAdd1: 'Адрес:',
  csConfirmDupContactTT: 'Име на фирмата:',
  csConfirmDupContactName: 'Име на контактното лице:',
  csConfirmArchiveTI: 'Искате ли вместо това да архивирате този измервателен уред?',
  csConfirmDupContact: 'контактно лице или лица със следните данни',
  csConfirmDupContact2: '<p>Искате ли все пак да добавите това контактно лице?</p>',
  csConfirmToggleGrouping:
    'Искате ли да изключите групирането ({0})? След това всеки потребител ще вижда всички записи на Вашата фирма от този вид ({0}).',
  csConfirmLoseiOSData:
    'Промените, които не са изпратени в облака, ще бъдат загубени. Искате ли да продължите без копие?',
}
