export { addNewAssetLocal } from './add.ts'
export { CheckClientAndTestForPATJob, GetClientForNewPATAsset } from './client.ts'
export { joinAssets } from './join.ts'
export { addClientLocation, addClientSite, clientSites } from './sites.ts'
export {
  type ApplianceToTest,
  GetAssetTypeAndAtomicTests,
  GetAtomicTestsForTestGroup,
  GetCompanyTestGroups,
} from './test-groups.ts'
