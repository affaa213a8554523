/*
 * Holds the Macedonian wording of confirmation dialogs: short titles, the questions shown under
 * them, and lower-case fragments that are not sentences by themselves. Numbered placeholders mark
 * where run-time values go, and their numbers, not their order in the sentence, tie a text to its
 * arguments. Many questions put the inserted noun after a colon or in brackets, so it need not
 * agree in gender or take an article; a rewording that moves it into the sentence loses that. A
 * few texts carry paragraph tags and need a display that renders markup, or the tags would show as
 * characters.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Placeholder numbers must survive rewording. csConfirmUpdateNoName uses {1} without {0}, the same
 * position the name has in csConfirmUpdate; with the arguments "contact" and "Ana" it shows only
 * "Ana", and renumbering it would show "contact". csConfirmChangeOutcome,
 * csConfirmOverWriteResults and csConfirmToggleGrouping repeat {0}, so every occurrence has to be
 * filled. In the csDeleteConfirm variants {2} is a board, a unit or a source, depending on the
 * key. csConfirmDuplicateMultiple asks nothing itself, while csConfirmDupContact2 is only a
 * question. Texts quoting „Во ред“ refer to a button label and must follow it if that label
 * changes.
 */
export const questions: Texts['questions'] = {
  csDeleteConfirmTitle: 'Потврда за бришење',
  csReplaceConfirmTitle: 'Потврда за замена',
  csSaveConfirmTitle: 'Потврда за зачувување',
  csUpdateConfirmTitle: 'Потврда за ажурирање',
  csNotSavedConfirmTitle: 'Не може да се зачува офлајн',
  csDuplicateConfirmTitle: 'Потврда за исто име',
  csDuplicateArchiveTitle: 'Потврда за архивирање',
  csSettingConfirmTitle: 'Потврда за поставката',
  csChangeConfirmTitle: 'Потврда за промена',
  csResetConfirmTitle: 'Потврда за враќање на вредностите',
  csOpenJobConfirmTitle: 'Потврда за отворање налог',
  csDeleteContactConfirmTitle: 'Потврди',
  csConnectionExpiredConfirmTitle: 'Врската истече',
  csSignaturesConfirmTitle: 'Додај потписи',
  csAreYouSureConfirmTitle: 'Дали сте сигурни?',
  csCopyResultsConfirm: 'Потврда за копирање на резултатите',
  csCopyResultsMsg:
    'Со избирање „Во ред“ ја преземате одговорноста да проверите дали копираните резултати од испитувањата се точни за секој струен круг.',
  csDeleteConfirm: 'Дали сакате да избришете: {0} „{1}“?',
  csDeleteConfirmGeneral: 'Дали сакате да го избришете ова ({0})?',
  csDeleteConfirmboard: 'Дали сакате да избришете: {0} „{1}“ на табла „{2}“?',
  csDeleteConfirmboardSolar: 'Дали сакате да избришете: {0} „{1}“ на единица „{2}“?',
  csDeleteConfirmFrom: 'Дали сакате да избришете: {0} „{1}“ (од: {2})?',
  csDeleteConfirmInUse: '{0} се користи од: {1}. Дали сепак сакате да го избришете?',
  csConfirmDuplicate: 'Веќе постои: {0} „{1}“. Дали сакате да создадете уште еден запис {2}?',
  csConfirmDuplicateMultiple: 'Веќе имате {0}: {1} {2}',
  csConfirmSetcircuitIR:
    'Дали сакате отпорноста на изолацијата на сите постојни струјни кругови на оваа табла да ја поставите на оваа вредност?',
  csConfirmChange: 'Дали сакате да го промените ова: {0}?',
  csConfirmUpdate: 'Дали сакате да ажурирате: {0} во „{1}“?',
  csConfirmUpdateNoName: 'Дали сакате да ажурирате: „{1}“?',
  ChoiceHasOwnChecklist:
    'Друг избор има своја контролна листа, во која не се пренесуваат сите досегашни одговори. Дали сакате да го смените изборот?',
  csConfirmReset: 'Дали сакате податоците ({0}) да се вратат на вредностите ({1}) за {2}?',
  csConfirmUnset: 'Дали сакате да отстраните сѐ ({0}) за: {1}?',
  csConfirmChangeOutcome:
    'Со промена на „{0}“ се отстранува сегашната содржина на „{1}“. Дали сакате да промените „{0}“?',
  csConfirmRCDChange:
    'RCD на овој струен круг е RCBO, но стандардот на неговиот заштитен уред не е за RCBO. Дали сакате да го отстраните RCD од струјниот круг?',
  csConfirmVersionLoad: 'Достапна е нова верзија на Orvanta. Дали сакате да ја вчитате сега?',
  csConfirmSignatures: 'Дали сакате да додадете потписи на овој извештај?',
  csConfirmSetDefaults:
    'Поставувате стандардни вредности за: {0}. Со избирање „Во ред“ потврдувате дека сте ја провериле секоја ставка. Резултатите што се разликуваат од стандардните вредности ќе се променат.',
  csConfirmOverWriteResults:
    'Дали сакате да го употребите избраното ({0})? Резултатите од испитувањата ({1}) ќе се препишат со оние од избраното ({0}).',
  csConfirmMoveToArchive:
    'Само корисник со улогата Account Manager може да врати налог од архивата. Дали сакате да го архивирате овој налог?',
  csValues: 'вредности',
  csUnsetsoIT: 'списокот на прегледи',
  csUnsetlighting: 'системот за безбедносно осветление',
  csUnsetFire: 'системот за дојава на пожар',
  csConfirmDeleteContacts:
    '<p>При одјавувањето може да ги отстраните контактите од овој уред. Тие повторно се преземаат при вашето следно најавување, па дотогаш не се достапни офлајн.</p><p>Дали сакате да ги отстраните сега?</p>',
  csConfirmDeleteUser: 'Дали сакате да го избришете овој корисник?',
  csConfirmEditUsr:
    'Промената на името на корисникот го менува името на сите негови извештаи. Дали сакате да го промените името?',
  csConfirmEditUsrEmail:
    'Промената на адресата на е-пошта на корисникот го менува и неговото корисничко име: тој ќе се најавува со новата адреса. Дали сакате да ја промените?',
  csConfirmEditAccountHolderDetails: 'Дали сакате да ги ажурирате податоците за сопственикот на сметката?',
  csConfirmEditAccountHolderTelDetails: 'Дали сакате да го ажурирате телефонскиот број на сопственикот на сметката?',
  csConfirmEditAccountHolderEmail: 'Дали сакате да ја ажурирате адресата на е-пошта на сопственикот на сметката?',
  csConfirmObservation: 'наод',
  csConfirmDupContactAdd1: 'Адреса:',
  csConfirmDupContactTT: 'Назив на фирмата:',
  csConfirmDupContactName: 'Име на контактот:',
  csConfirmArchiveTI: 'Дали наместо тоа сакате да го архивирате овој мерен инструмент?',
  csConfirmDupContact: 'контакт или контакти со следниве податоци',
  csConfirmDupContact2: '<p>Дали сепак сакате да го додадете овој контакт?</p>',
  csConfirmToggleGrouping:
    'Дали сакате да го исклучите групирањето ({0})? Потоа секој корисник ќе ги гледа сите записи на вашата фирма од овој вид ({0}).',
  csConfirmLoseiOSData: 'Измените што не се испратени во облакот ќе се изгубат. Дали сакате да продолжите без копија?',
}
