/** What the device's own storage tells the user. */
export const device = {
  DeviceStorageFull:
    'This device has no storage space left, so your last change has not been saved. Free some space, then enter the change again.',
  DeviceStorageClosed:
    'Your last change could not be saved on this device. Reload the page, then enter the change again.',
}
