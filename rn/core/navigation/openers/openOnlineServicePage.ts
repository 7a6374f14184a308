import { openNodePage } from '@/core/navigation/openers/openNodePage'

/** Opens a chat with the people who help members. */
export const openOnlineServicePage = () => openNodePage('n/online_service', {}, { title: '在线客服' })
