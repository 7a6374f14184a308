/*
 * Reads the member's creator status by GET and opens the creator role by POST, both without
 * parameters.
 */
import { devHost, ktGet, ktPost } from '@/core/request/ktRequest'

export const getCreatorStatusApi = () => ktGet('/gossip/v3/content_creator_status', {}, devHost())

export const openContentCreator = () => ktPost('/go_gossip_zephrin/external/v2/open_content_creator', {}, devHost())
