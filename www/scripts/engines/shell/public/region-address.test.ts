import { expect, test } from 'vitest'
import { regionAddress } from './region-address.ts'

test.each([
  ['https://www.de.orvanta.example/prices.html?from=mail', 'https://www.de.orvanta.example/Region/de/prices.html'],
  ['https://orvanta.de:8443/', 'https://orvanta.de:8443/Region/de/index.html'],
  ['https://www.de.orvanta.example/Region/de/index.html', 'https://www.de.orvanta.example/Region/de/index.html'],
  ['https://www.de.orvanta.example/app/Login.html', 'https://www.de.orvanta.example/Login.html'],
  ['https://my.live.example/news.html#top', 'https://my.live.example/news.html'],
  ['http://localhost:5173/', 'http://localhost:5173/'],
])('%s stands at %s', (address, target) => {
  expect(regionAddress(address, ['live'])).toBe(target)
})
