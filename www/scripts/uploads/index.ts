export { joinUploads } from './join.ts'
export { uploadFileInSlices } from './send/slices.ts'
export { uploadSettings } from './settings.ts'
export { handleFileUpload, runUpload } from './upload.ts'
