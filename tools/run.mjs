// `npm start`, `npm test`, `npm run bench`, `npm run sheet` and `npm run app`: each works on a fresh clone.
import { spawn } from 'node:child_process'
import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs'
import { resolve } from 'node:path'
import { fileURLToPath, pathToFileURL } from 'node:url'
import { chromium } from './chromium.mjs'

process.chdir(fileURLToPath(new URL('..', import.meta.url)))

const runWith = (settings, command, ...args) =>
  new Promise((done) => {
    const env = { ...process.env, ...settings }
    const child = spawn(command, args, { env, stdio: ['ignore', 'inherit', 'inherit'] })
    child.on('error', (error) => {
      console.error(`${command}: ${error.message}`)
      done(1)
    })
    child.on('exit', (code) => done(code ?? 1))
  })
const run = (command, ...args) => runWith({}, command, ...args)
const tool = (name, ...args) => run(process.execPath, `node_modules/${name}`, ...args)
const viteBuild = (settings, ...args) =>
  runWith(settings, process.execPath, 'node_modules/vite/bin/vite.js', 'build', '--logLevel', 'warn', ...args)
const vitest = (...args) => tool('vitest/vitest.mjs', 'run', ...args)

/** Packages that belong to another system or processor are in the lock file but not in the folder. */
function installed() {
  const packages = (file) => (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {})
  const present = packages('node_modules/.package-lock.json')
  return Object.entries(packages('package-lock.json')).every(
    ([path, { optional, version }]) => !path || optional || present[path]?.version === version,
  )
}

const install = async () => (installed() ? 0 : run('npm', 'ci', '--no-audit', '--no-fund'))
/** For the stand-in service, whatever the settings say: simulated readings must not reach a real one. */
const buildApp = () => viteBuild({ VITE_BACK_END: '' })

/** Plain Node runs no TypeScript: the stand-in service and the measurements become one script each. */
const script = (entry, outDir) => async () => {
  const { build } = await import('vite')
  try {
    await build({
      configFile: false,
      logLevel: 'warn',
      build: {
        ssr: entry,
        outDir,
        emptyOutDir: true,
        target: 'node20',
        rolldownOptions: { output: { entryFileNames: 'main.js' } },
      },
    })
    return 0
  } catch (error) {
    console.error(error)
    return 1
  }
}

/** The steps in order; the first one that fails ends the run with its exit code. */
async function follow(steps) {
  for (const [name, step] of steps) {
    const code = await step()
    if (code === 0) continue
    console.error(`\n${name} failed`)
    return code
  }
  return 0
}

function needChromium() {
  try {
    chromium()
    return 0
  } catch (error) {
    console.error(error.message)
    return 1
  }
}

/** The pages of the app have no origin of their own, and its web view refuses an address without encryption. */
async function needService() {
  const { loadEnv } = await import('vite')
  if (loadEnv('app', process.cwd()).VITE_BACK_END?.startsWith('https://')) return 0
  console.error('The app needs the address of its service: VITE_BACK_END=https://service.example npm run app')
  return 1
}

/** Makes the projects for Android and iOS, or the one that is named, or brings them up to date. */
async function app() {
  const { check, make, pages, platforms } = await import('./app.mjs')
  const names = process.argv[3] ? [process.argv[3]] : Object.keys(platforms)
  if (!names.every((name) => name in platforms)) {
    console.error(`npm run app knows ${Object.keys(platforms).join(' and ')}`)
    return 2
  }
  const capacitor = (...args) => tool('@capacitor/cli/bin/capacitor', ...args)
  const each = (step) => names.flatMap((name) => step(name, platforms[name].title))
  const code = await follow([
    ['Installing the packages', install],
    ['Finding the service', needService],
    ...each((name, title) => [[`Making the ${title} project`, () => make(name, capacitor)]]),
    ['Building the pages', () => viteBuild({}, '--mode', 'app', '--outDir', resolve(pages))],
    ...each((name, title) => [
      [`Taking pages and plugins into the ${title} project`, () => capacitor('sync', name)],
      [`The check of the ${title} project`, () => check(name)],
    ]),
  ])
  if (code === 0)
    for (const name of names) console.log(`\nThe ${platforms[name].title} project lies in ${platforms[name].folder}/.`)
  return code
}

/** For a service that does not exist, beside the projects that a developer may have. */
function tryApp() {
  const folder = 'build/projects'
  rmSync(folder, { recursive: true, force: true })
  const settings = { PROJECTS_FOLDER: folder, VITE_BACK_END: 'https://service.example' }
  return runWith(settings, process.execPath, 'tools/run.mjs', 'app')
}

async function start() {
  const code = await follow([
    ['Installing the packages', install],
    ['Building the app', buildApp],
    ['Building the stand-in service', script('standin/main.ts', 'build/service')],
  ])
  if (code) return code
  await import(pathToFileURL('build/service/main.js'))
}

const reports = ['build/reports/near.json', 'build/reports/journeys.json']

/** A file that could not be loaded has no tests of its own, yet it failed. */
function count() {
  const files = reports
    .filter((file) => existsSync(file))
    .flatMap((file) => JSON.parse(readFileSync(file, 'utf8')).testResults)
  const tests = files.flatMap((file) => file.assertionResults)
  const broken = files.filter((file) => file.status === 'failed' && !file.assertionResults.some(failed))
  return {
    passed: tests.filter((test) => test.status === 'passed').length,
    failed: tests.filter(failed).length + broken.length,
    leftOut: tests.filter((test) => test.status === 'skipped').map((test) => test.title),
  }
}
const failed = (test) => test.status === 'failed'
const reported = (file) => ['--reporter=default', '--reporter=json', `--outputFile.json=${file}`]

function journeys(...args) {
  process.env.APP_FOLDER = 'dist'
  return vitest(...args)
}

async function test() {
  rmSync('build/reports', { recursive: true, force: true })
  mkdirSync('build/reports', { recursive: true })
  const code = await follow([
    ['Installing the packages', install],
    ['Finding a browser', needChromium],
    ['The type check', () => tool('typescript/bin/tsc', '-p', '.')],
    ['The lint', () => tool('@biomejs/biome/bin/biome', 'ci', '--error-on-warnings', '.')],
    ['The unit and web tests', () => vitest('--project', 'unit', '--project', 'web', ...reported(reports[0]))],
    ['The app build', tryApp],
    ['Building the app', buildApp],
    ['The journeys', () => journeys('--project', 'journeys', '--maxWorkers=4', ...reported(reports[1]))],
  ])
  const { passed, failed, leftOut } = count()
  for (const title of leftOut) console.log(`left out: ${title}`)
  console.log(`tests: ${passed} passed, ${failed} failed`)
  return code
}

/** All promised speeds, or those whose names hold a word: `npm run bench drawn`. */
async function bench() {
  return follow([
    ['Installing the packages', install],
    ['Finding a browser', needChromium],
    ['Building the app', buildApp],
    ['Building the measurements', script('test/bench.ts', 'build/bench')],
    ['The measurements', () => run(process.execPath, 'build/bench/main.js', ...process.argv.slice(3))],
  ])
}

/** Pictures of every section of every job type, or of those named by their short names: `npm run sheet EICR EIC`. */
async function sheet() {
  return follow([
    ['Installing the packages', install],
    ['Finding a browser', needChromium],
    ['Building the app', buildApp],
    ['Building the contact sheet', script('test/sheet/main.ts', 'build/sheet')],
    ['The contact sheet', () => run(process.execPath, 'build/sheet/main.js', ...process.argv.slice(3))],
  ])
}

const commands = { start, test, bench, sheet, app }
const command = commands[process.argv[2]]
if (!command) {
  console.error(`Say one of: ${Object.keys(commands).join(', ')}`)
  process.exitCode = 2
} else process.exitCode = await command()
