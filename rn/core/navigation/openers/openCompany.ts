import { AppConfig } from '@/core/config/AppConfig'
import { openWebPage } from '@/core/navigation/openSchema'
import { appendParams } from '@/core/util/urls'

/** Opens a company's page. */
export const openCompany = ({ webcid, from }: { webcid: string; from?: string }) =>
  openWebPage(appendParams(`${AppConfig.node}bizjobs/company`, { webcid, from }), '企业号')
