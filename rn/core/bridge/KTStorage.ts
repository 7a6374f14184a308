import { getGlobalConfig } from '@/core/storage/hostConfig'
import { getCacheData, getJson, saveJson, setCacheData } from '@/core/storage/hostStorage'

export const KTStorage = { getJson, saveJson, getCacheData, setCacheData, getGlobalConfig }
