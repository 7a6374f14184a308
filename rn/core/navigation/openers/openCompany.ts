import { openNodePage } from '@/core/navigation/openers/openNodePage'

/** Opens a company's page. */
export const openCompany = ({ webcid, from }: { webcid: string; from?: string }) =>
  openNodePage('bizjobs/company', { webcid, from }, { title: '企业号' })
