/*
 * Gives the blank records of sites, locations and the company's tests, from which kinds.ts builds
 * the functions that create and change them. A location names its site by siteID, and an atomic
 * test names its group by companyTestGroupID.
 */
import { date, number, text, value } from './types.ts'

export const masterSite = {
  companyID: number,
  clientID: text,
  siteID: text,
  clusterID: number,
  siteName: text,
  statusCode: text,
  updateTicker: number,
  additionTicker: number,
  deviceID: text,
  userID: text,
}

export const masterLocation = {
  companyID: number,
  clientID: text,
  siteID: text,
  locationID: text,
  clusterID: number,
  locationName: text,
  statusCode: text,
  updateTicker: number,
  additionTicker: number,
  deviceID: text,
  userID: text,
}

/**
 * The two dates may be Date objects or ISO texts, so code that compares them has to bring them to
 * one form first.
 */
export const masterCompanyTestGroup = {
  companyID: number,
  companyTestGroupID: text,
  userID: text,
  createDate: date,
  lastUpdatedDate: date,
  updateTicker: number,
  statusCode: text,
  clusterID: number,
  testGroupShortname: text,
  testGroupDescription: text,
  class: value,
  voltageOutput: value,
  provenance: text,
  additionTicker: number,
  deviceID: text,
}

/**
 * Limits and durations hold what the control saved, which may be a text; convert them before
 * calculating.
 */
export const masterCompanyAtomicTest = {
  companyID: number,
  companyTestGroupID: text,
  companyAtomicTestID: text,
  userID: text,
  createDate: date,
  lastUpdatedDate: date,
  updateTicker: number,
  statusCode: text,
  clusterID: number,
  testType: value,
  testSubtype: value,
  duration: value,
  testLimit: value,
  repetition: value,
  additionTicker: number,
  deviceID: text,
}
