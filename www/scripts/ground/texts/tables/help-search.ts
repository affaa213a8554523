import { phrases } from '../dictionary.ts'

/**
 * What the help desk looks for when it is opened on a block. 1014 and 1113 are blocks 14 and 113 on the
 * appliance-test page. The first row of a block wins.
 */
export const helpScoutSearchTerms = [
  { blockID: 56, searchTerm: `${phrases.beaconContextJobs} - ${phrases.beaconContextJobsOffline}` },
  { blockID: 1, searchTerm: phrases.beaconContextInJob },
  { blockID: 0, searchTerm: phrases.beaconContextInJob },
  { blockID: 81, searchTerm: phrases.beaconContextJobsAlt },
  { blockID: 57, searchTerm: phrases.beaconContextJobsAlt },
  { blockID: 82, searchTerm: phrases.beaconContextJobsAlt },
  { blockID: 131, searchTerm: `${phrases.beaconContextCircuit} - KZR` },
  { blockID: 14, searchTerm: phrases.beaconContextInJobAlt },
  { blockID: 64, searchTerm: phrases.beaconContextCreateUsr },
  { blockID: 90, searchTerm: phrases.beaconContextBoard },
  { blockID: 39, searchTerm: phrases.beaconContextRCD },
  { blockID: 113, searchTerm: phrases.beaconContextPreviewRep },
  { blockID: 63, searchTerm: phrases.beaconContextChangeUsr },
  { blockID: 64, searchTerm: phrases.beaconContextCreateUsr },
  { blockID: 42, searchTerm: phrases.beaconContextContacts },
  { blockID: 52, searchTerm: `${phrases.beaconContextCircuit} - KZR` },
  { blockID: 132, searchTerm: phrases.beaconContextCircuit },
  { blockID: 115, searchTerm: phrases.beaconContextAdminUsrMan },
  { blockID: 69, searchTerm: phrases.beaconContextAdminCompCust },
  { blockID: 153, searchTerm: phrases.beaconContextAppFileManager },
  { blockID: 180, searchTerm: phrases.PATBeaconTestList },
  { blockID: 183, searchTerm: phrases.PATBeaconTestList },
  { blockID: 181, searchTerm: phrases.PATBeaconTestResults },
  { blockID: 1014, searchTerm: phrases.PATBeaconJobDetails },
  { blockID: 1113, searchTerm: phrases.PATBeaconPrint },
]
