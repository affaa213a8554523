/*
 * Texts for help that cannot be shown, and titles of the videos.
 */
import { phrases } from '../dictionary.ts'

export const articlesNotAvailable = phrases.beaconNotAvailable
export const videoNotAvailable = phrases.videoNotAvailable

/**
 * Titles go by position: the empty first entry puts GettingStarted at index 1.
 */
export const videoTitles = [
  '',
  phrases.GettingStarted,
  phrases.FindingYourWayAround,
  phrases.UsingTheMenu,
  phrases.CreateABoard,
  phrases.ManageJobs,
  phrases.SearchJobs,
  phrases.Contacts,
  phrases.CircuitTemplates,
  phrases.CircuitsFillTheBlank,
  phrases.CopyAJob,
  phrases.DeletingArchivingAJo,
]
