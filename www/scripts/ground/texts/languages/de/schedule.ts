/*
 * Gives the German wording for items and headings of the inspection schedule. Bracketed numbers,
 * codes such as IN1 and the name BS 7671 belong to the text and stay untranslated.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Four of these keys also have entries in printed-only.ts, two of them spelled differently, so a
 * change here doesn't reach the printed wording.
 */
export const schedule: Texts['schedule'] = {
  AdequacyOfWorkingSpa13212_1: 'Angemessener Arbeitsraum. Zugänglichkeit zu Geräten (132.12; 513.1)',
  EIBSpecificationShee: 'EIB-Lastenheft + Dokumentation übergeben',
  IdentificationOfCond51431: 'Kennzeichnung der Leiter (514.3.1)',
  INSPECTIONCHECKLIST: 'PRÜFCHECKLISTE',
  InspectionsCarriedOu7671: 'Inspektionen gemäß BS 7671 Inspektionsplan durchgeführt',
  InstallationChecklis: 'Installations-Checkliste',
  InstallationEarthElectr: 'Installationserder (wo zutreffend) (542.1.2.3)',
  InstallationIsolated_1: 'Installation isoliert und Vorkehrungen gegen unbeabsichtigtes Einschalten getroffen',
  INTheSystemConformsT11767: 'IN11 Das System entspricht BS 7671',
  INTheSystemInstalled1: 'IN1 Das installierte System entspricht dem vereinbarten Design',
  IsolatingAndSwitchin: 'Trenn- und Schaltgeräte',
  ISOLATIONANDSWITCHING: 'Trennen und Schalten',
}
