import data, { type CompatStatement, type Identifier } from '@mdn/browser-compat-data/forLegacyNode'
import type { BrowserContext } from 'playwright'
import config from '../vite.config.ts'

/** The oldest one that the app promises to run in: the pages are built for it. */
const oldest = Number(String(config.build?.target).match(/safari([\d.]+)/)?.[1])

const isThere = ({ support }: CompatStatement): boolean =>
  [support.safari_ios ?? []]
    .flat()
    .some(
      ({ version_added, version_removed, flags, prefix, alternative_name }) =>
        !(flags || prefix || alternative_name) &&
        Number(String(version_added).replace('≤', '')) <= oldest &&
        !(Number(version_removed) <= oldest),
    )

/** The ways from the global object to what that Safari lacks, as `['Element', 'checkVisibility']`. */
const missing = (names: object = {}, above: readonly string[] = []): string[][] =>
  Object.entries(names as Record<string, Identifier>).flatMap(([name, entry]) => {
    const way = [...above, name.replace('_static', '')]
    if (entry.__compat && !isThere(entry.__compat)) return [way]
    // What stands below a function tells of its arguments.
    return /^[A-Z]/.test(name) ? missing(entry, way) : []
  })

const lost = {
  ways: [data.api, data.javascript.builtins].flatMap((names) => missing(names)),
  properties: missing(data.css.properties).flat(),
}

/** Takes from every page that is opened after it what the oldest Safari lacks. */
export const becomeOldestSafari = (context: BrowserContext): Promise<unknown> =>
  context.addInitScript(({ ways, properties }) => {
    const inside = (owner: object | undefined, name: string): object | undefined => owner && Reflect.get(owner, name)
    for (const way of ways) {
      const name = way.pop() as string
      const key = name.startsWith('@@') ? Reflect.get(Symbol, name.slice(2)) : name
      const owner = way.reduce(inside, globalThis)
      for (const each of [owner, inside(owner, 'prototype'), owner === Window ? globalThis : undefined])
        if (each) Reflect.deleteProperty(each, key)
    }
    const supports = CSS.supports.bind(CSS) as (...words: string[]) => boolean
    CSS.supports = (...words: string[]) => !properties.includes(words[0] as string) && supports(...words)
  }, lost)
