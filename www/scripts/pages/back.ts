/** The empty documents among the job pages and those of the administration: a visit leads back at once. */
addEventListener('load', () => history.back())
