export interface Plugin {
  /** By name; each takes its options and answers what the native side would. */
  // biome-ignore lint/suspicious/noExplicitAny: every method has options of its own
  methods: Record<string, (options: any) => Promise<unknown>>
  listen(callback: (event: string, data?: object) => void): void
}
