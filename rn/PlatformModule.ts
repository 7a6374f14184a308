/*
 * Registers the network, company and search screens on import. The company index needs a call of
 * its own.
 */
import { registerScreens } from '@/core/page/registerScreens'
import { screens as company, registerCompanyIndex } from '@/page/company/screens'
import { screens as network } from '@/page/network/screens'
import { screens as search } from '@/page/search/screens'

registerScreens(network)
registerScreens(company)
registerCompanyIndex()
registerScreens(search)
