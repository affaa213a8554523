import { joinFeature } from '../content/index.ts'

/** Appliance tests: the test page and the editor of the company's test groups. */
export function joinAppliance(): void {
  joinFeature('appliance')
}
