import { phrases, reportSectionName as short } from '#texts'

/** Certificates that go by short names in the app's lists. */
const inFull: Readonly<Record<string, string>> = {
  [short.csRepEIC]: phrases.ElectricalInstallati_2,
  [short.csRepEICR]: phrases.ElectricalInstallati,
  [short.csRepMEW]: phrases.MinorElectricalInsta,
  [short.csRepIEIC]: phrases.InternationalElectricalI,
  [short.csRepIEICR]: phrases.InternationalElectricalI_2,
  [short.csRepTEICSupply]: phrases.TemporaryEIC,
  [short.csRepDVCR]: phrases.DVCRTitle,
  [short.csCoCCertificate]: phrases.CertificateOfCompliance,
}

export const titleInFull = (name: string): string => inFull[name] ?? name
