import { openUhChat } from '@/page/profile/open/chats'

export const handleClickFastContact = openUhChat
