/** Two digits for each byte, for traces: "0a", "ff". */
export const uint8ArrayToHexArray = (bytes: Uint8Array): string[] =>
  Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0'))
