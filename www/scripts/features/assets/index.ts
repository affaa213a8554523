export { addNewAssetLocal } from './add.ts'
export { GetClientForNewPATAsset } from './client.ts'
export { intervalsIn } from './copy-rules.ts'
export { joinAssets } from './join.ts'
export { addClientLocation, addClientSite, clientSites } from './sites.ts'
export {
  completeTest,
  GetAssetTypeAndAtomicTests,
  GetAtomicTestsForTestGroup,
  GetCompanyTestGroups,
} from './test-groups.ts'
