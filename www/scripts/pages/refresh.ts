/**
 * A visit to this empty document gives a job page that has been open for hours a fresh memory: the step back loads the
 * page anew, at the same place.
 */
import { keyValue } from '#platform'

addEventListener('load', () => {
  keyValue.set('doNotAutoLogin', 'true')
  keyValue.set('heapCounter', '0')
  history.back()
})
