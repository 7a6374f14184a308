import * as toolkit from 'es-toolkit'
import { fromQuery, toQuery } from '@/core/util/query'
import { parseJsonData, removeNulls } from '@/core/util/records'
import { getByteLength, truncateStr } from '@/core/util/textWidth'
import { uniqueId } from '@/core/util/uniqueId'
import { appendParams, delRightSlash, padLeftSlash, removeParams } from '@/core/util/urls'
import { compareVersion } from '@/core/version/compareVersion'

// Families of functions, for screens that know them by these names. New code imports each function alone.

export const urlUtil = { appendParams, removeParams, padLeftSlash, delRightSlash }
export const textUtil = { getByteLength, truncateStr }
export const dataUtil = { omit: toolkit.omit, parseJsonData, removeNulls }
export const versionUtil = { compareVersion }

export { fromQuery, toolkit, toQuery, uniqueId }
