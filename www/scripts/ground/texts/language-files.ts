import { languages } from './choice.ts'

const file = (lang: string) => ({
  constants: `scripts/ruvoPop/ruvo-constants-clientside${lang}.js`,
  ruvopop: `scripts/ruvo-population${lang === 'ES' ? 'EN' : lang}.js`,
  ruvopopconstants: `scripts/ruvoPop/ruvo-population-constants${lang}.js`,
})

/** Where the texts of a language stand as plain scripts. The build prints those of the languages that are written. */
export const langFileList = languages.map((lang) => ({ lang, files: [file(lang)] as const }))

const elementFor =
  (name: keyof ReturnType<typeof file>) =>
  (Lang?: string | null, upOne = false, regional = false): string => {
    const { files } = langFileList.find(({ lang }) => lang === Lang) ?? { files: [file('EN')] as const }
    return `<script src="${upOne ? '../' : regional ? '/' : ''}${files[0][name]}"></script>`
  }

/** The script element that loads a language's phrases, as text. */
export const getRuvoPop = elementFor('ruvopopconstants')

/** The same for its tables of texts. */
export const getRuvoConstantsClientside = elementFor('constants')

const run = (element: string): Promise<unknown> =>
  new Promise((done, failed) => {
    const script = document.createRange().createContextualFragment(element).firstElementChild as HTMLScriptElement
    script.addEventListener('load', done)
    script.addEventListener('error', failed)
    document.head.append(script)
  })

/** Runs the script of the stored language, or the English one where it has none. For a page one folder down. */
export async function runLanguageFile(elementOf: typeof getRuvoPop): Promise<void> {
  try {
    await run(elementOf(localStorage.getItem('Lang'), true)).catch(() => run(elementOf('EN', true)))
  } catch {
    console.warn('The language files did not load')
  }
}
