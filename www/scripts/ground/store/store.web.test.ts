// The same contract over a real browser's storage.
import './store.test.ts'
