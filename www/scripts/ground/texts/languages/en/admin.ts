/** The administration pages. */
export const admin = {
  PageNeedsAnotherRole: 'Your role does not include this page. Your account manager can give you another role.',
  ServiceRefused:
    'The cloud did not accept this. Refresh the page and try again. If your role has changed, log in again.',
  NameNotAdded: 'This name was not added. It may be in use already.',
  AddUserToSelectedCompany:
    'Do you want to add this user to the selected company ({0})? To create a new one, search again first: then none is selected.',
  EnterRoleName: 'Please enter a name for the role.',
  EnterGroupName: 'Please enter a name for the group.',
  MaxZsScaleNotUpdated: 'Max Zs Scale not updated',
  StrictSignNotUpdated: 'Strict Sign not updated',
}
