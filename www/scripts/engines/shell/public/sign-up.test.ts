import { expect, test } from 'vitest'
import { signUpAddress } from './sign-up.ts'

test.each([
  ['', 'signup'],
  ['Lang=DE&Prod=PAT', 'signup-pat?Lang=DE&Prod=PAT'],
  ['Prod=HV&RegionID=2&mode=x', 'signup-hv?RegionID=2&Prod=HV'],
  ['Lang=', 'signup?Lang='],
  ['Lang=EN%26Prod%3DHV', 'signup?Lang=EN%26Prod%3DHV'],
])('the login page opened with "%s" signs up at %s', (query, address) => {
  expect(signUpAddress(new URLSearchParams(query), 'https://orvanta.example/')).toBe(
    `https://orvanta.example/${address}`,
  )
})
