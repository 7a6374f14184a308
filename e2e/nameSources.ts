import { existsSync, readFileSync } from 'node:fs'
import { SourceMap } from 'node:module'
import path from 'node:path'

/** Puts the places in the sources into a stack that names those in the built scripts. */
export const nameSources = (stack: string, folder: string) =>
  stack.replace(/https?:\/\/[^/\s]+\/([^\s:?]+\.js):(\d+):(\d+)/g, (place, file, line, column) => {
    const map = path.join(folder, `${file}.map`)
    if (!existsSync(map)) return place
    const entry = new SourceMap(JSON.parse(readFileSync(map, 'utf8'))).findEntry(line - 1, column - 1)
    if (!('originalSource' in entry)) return place
    const source = path.resolve(path.dirname(map), entry.originalSource)
    return `${path.relative('', source)}:${entry.originalLine + 1}:${entry.originalColumn + 1}`
  })
