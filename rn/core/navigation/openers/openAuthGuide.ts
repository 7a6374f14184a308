import { openNodePage } from '@/core/navigation/openers/openNodePage'

/** Opens the guide to a verified identity. */
export const openAuthGuide = (dstu: string | number = -1, from = '', fromchain = '') =>
  openNodePage(`profile/auth_detail?dstu=${dstu}&from=${from}&fromchain=${fromchain}`)
