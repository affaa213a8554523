/** The app opens with this welcome: a device that holds jobs goes to them, any other one to the login. */
import { keyValue } from '#platform'

/** Time in ms that the welcome stays. */
const welcome = 1500

setTimeout(() => {
  location.replace(keyValue.get('userName') ? 'users/main.html' : 'login.html')
}, welcome)
