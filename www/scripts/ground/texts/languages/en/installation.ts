/** Boards, circuits, RCDs, supplies and circuit templates: what is done with them. */
export const installation = {
  Adding: 'Adding...',
  AddingCircuit: 'Adding circuit {0}',
  AddingSupply: 'Adding supply {0}',
  CircuitTemplateLinks: 'Circuit Template Links',
  CircuitUsesRCDAhead:
    'You cannot change the supply board for {0} because the circuit {1} has an RCD on the current supply circuit. Choose the blank entry as its RCD first.',
  CircuitsUseRCDsAhead:
    'You cannot change the supply board for {0} because the circuits {1} have RCDs on the current supply circuit. Choose the blank entry as their RCD first.',
  Checking: 'Checking...',
  Deleting: 'Deleting...',
  ExportChart: 'Export {0}',
  NothingWasChanged: 'This could not be done, and nothing was changed. Please try again.',
  SetDefaults: 'Set defaults',
  DeleteThisBoard: 'Delete this board',
  DeleteThisCircuit: 'Delete this circuit',
  DeleteThisString: 'Delete this string',
  DeleteThisRCD: 'Delete this RCD',
  OpenTheRCD: 'Open the RCD',
  AllKindsOfUnit: 'All kinds of unit',
  AllAreas: 'All areas',
}
