/*
 * Turns a short text per kind of record into the full list of its field names. fieldsOf splits the
 * text at spaces, and run replaces each "a..b" with the stretch between those two fields in one of
 * the records of recordFields. The order of the fields in recordFields therefore decides both what
 * such a stretch holds and its order. For the older edition a last filter takes out the fields
 * that it does not have. Nothing is cached, so each call expands its list anew.
 */
import { recordFields } from '#records'

/**
 * The fields of each kind in the order in which they are sent, without the stamps that end every record. "a..b" is a
 * run of a list of today's: those have the same fields, and more.
 */
const lists = {
  // One record each for the open job
  inspection:
    'inspectionID inspectorID..inspectionPurpose inspectionExtent..inspectionOpLimitations inspectionReviewer inspectionGenCondOfInst..recordsHeldBy inspectionCreateUserID..inspectionStatus previousInspection designerID inspectionContractRef constructorID previousInspectionDate inspectionDate nextInspectionID inspectionDateOfReview nextMEWUCN inspectionRiskAssessment authoriserID inspectionConstructionDepartures inspectionDesignerDepartures inspectionDepartures filterID..circuitID',
  installation:
    'installationID installationUPRN..installationDescription installationEarthSystemTNS..installationEarthingConfirmation installationAddressID..installationMobile installationConfPhaseSequence installationPrimOPDType lightingType..lightingSysInstallerContact lightingSysDateFitted lightingSysDateFittedNew lightingAutoTestSysfitted lightingVariations fireType..installationOtherSupplies',
  inspectionResult:
    'inspectionResultID inspectionID installationEarthElectrRes..installationBECPOtherInServSpecify inspectionSingleSignature..inspectionAddLimitations dangerIdentifiedDate dangerConditionDescription dangerTickElectricShock dangerTickHotBurns dangerTickMechMovement dangerTickArc dangerTickFire dangerTickElectricalBurns dangerTickExplosion dangerTickPower dangerImmediateAction dangerImmediateActionDate dangerFurtherActionGiven dangerLocation..fire_ActionTaken fan_GeneralCondition fan_DefectsReported fire_RefDocuments..smoke_NoAlarmsTested heat_NoAlarmsTested..sounders_NoTested fireCallpointsNoTested',
  client: 'clientID clientName..clientSignOffDate',
  designer: 'designerID designerName..designer2SignOffDate',
  constructor: 'constructorName..constructorSignOffDate constructorID constructorAddressID..constructorFaxNumber',
  inspector: 'inspectorID inspectorName..inspectorMobile',
  authoriser:
    'authoriserID authoriserName authoriserUPRN authoriserPosition authoriserTradingTitle..authoriserCounty authoriserPostcode authoriserCountry..authoriserMobile',
  // Lists of the open job
  board: 'boardID..boardConfSupplyPolarity boardPersonID statusCode',
  circuit: 'circuitID..circuitConstructionDepartures circuitInsResTestVoltage circuitAFDD statusCode',
  rcd: 'rcdid..rcddisplayOrder statusCode',
  observation: 'observationID..obsCircuitID obsThumb_Type..obsOutOfScope statusCode',
  scheduleInspection: 'inspectionID scheduleItemID outcomeID statusCode',
  // Lists of the company
  masterAddress:
    'addressID uprn clusterID tradingTitle..country addressTelephone addressFaxNumber addressEmail enrolNo..regImageFileOrig privateAddress privateUserID statusCode',
  masterPerson: 'personID..sigImageFileOrig uprn privatePerson privateUserID statusCode',
  circuitMaster: 'circuitMasterID..circuitInsRes statusCode',
  masterTestInstrument: 'testInstrumentID..tiloop tielectrode..tiissuedToID statusCode',
  phrase: 'phraseID..userID',
}
export type KindName = keyof typeof lists

/** Property numbers and the marks of a user's own records came with the later edition. */
const isNew = (field: string): boolean => /uprn$|^private/i.test(field)

/**
 * Searches for the first record that has both ends, then cuts from one to the other with both
 * included. Inserting a field between the two ends in recordFields thus also adds it here, and the
 * field counts in the tests change with it. An end that was renamed there throws, but only when a
 * kind that uses it is expanded, since the compiler cannot check names inside these texts.
 */
function run(first: string, last: string): string[] {
  const list = Object.values(recordFields)
    .map((fields) => Object.keys(fields))
    .find((fields) => fields.includes(first) && fields.includes(last))
  if (!list) throw new Error(`No record has the fields ${first} and ${last}`)
  return list.slice(list.indexOf(first), list.indexOf(last) + 1)
}

/**
 * The filter runs after the expansion, so it also reaches fields inside a run. For masterAddress
 * it removes uprn, privateAddress and privateUserID, which is why the tests expect 33 fields in
 * the later edition and 30 in the older.
 */
export const fieldsOf = (name: KindName, older: boolean): string[] =>
  lists[name]
    .split(' ')
    .flatMap((part) => {
      // "rcdid..rcddisplayOrder" gives two ends and goes to run; "statusCode" has no second part
      // and is taken as written, without a look at recordFields.
      const [first = '', last] = part.split('..')
      return last ? run(first, last) : first
    })
    .filter((field) => !(older && isNew(field)))
