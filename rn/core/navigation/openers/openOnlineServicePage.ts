import { openNodePage } from '@/core/navigation/openers/openNodePage'

/** Opens a chat with the people who help members. The address is ours until the server's own is known. */
export const openOnlineServicePage = () => openNodePage('n/online_service', {}, { title: '在线客服' })
