import { openNodePage } from '@/core/navigation/openers/openNodePage'

/** What members agree to when they buy. The addresses are ours until the server's own are known. */
export const memberProtocols = {
  service: { title: '会员服务协议', path: 'n/platform/rich-text/member_service' },
  renewal: { title: '自动续费协议', path: 'n/platform/rich-text/member_auto_renew' },
}

export const openProtocol = ({ title, path }: (typeof memberProtocols)['service']) =>
  openNodePage(path, {}, { title, flag: false })
