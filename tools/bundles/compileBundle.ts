/*
 * Turns a bundle's script into Hermes bytecode beside it, `x.js` into `x.hbc`, with the compiler
 * for the platform it runs on.
 */
import { execFile } from 'node:child_process'
import { rename, stat } from 'node:fs/promises'
import { createRequire } from 'node:module'
import path from 'node:path'
import { promisify } from 'node:util'

/** Makes the bytecode that the app loads. It is slow to make, so only when the script is newer. */
export async function compileBundle(script: string) {
  const bytecode = script.replace(/\.js$/, '.hbc')
  const dateOf = (file: string) => stat(file).then(({ mtimeMs }) => mtimeMs)
  // Bytecode that does not exist counts as dated 0, so it is made.
  if ((await dateOf(bytecode).catch(() => 0)) < (await dateOf(script))) {
    // Written under another name first: a compile that breaks off must not leave half a file that
    // looks newer than the script.
    await promisify(execFile)(hermesc(), ['-emit-binary', '-O', '-w', '-out', `${bytecode}.part`, script])
    await rename(`${bytecode}.part`, bytecode)
  }
  return bytecode
}

function hermesc() {
  const folders: Partial<Record<NodeJS.Platform, string>> = { darwin: 'osx-bin', win32: 'win64-bin' }
  const compiler = path.dirname(createRequire(import.meta.url).resolve('hermes-compiler/package.json'))
  return path.join(compiler, 'hermesc', folders[process.platform] ?? 'linux64-bin', 'hermesc')
}
