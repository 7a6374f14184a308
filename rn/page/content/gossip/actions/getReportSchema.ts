import type { GossipId } from '@/page/record/gossip/GossipId'

/** The host's page for reports; 5 stands for an anonymous post. */
export const getReportSchema = (gid: GossipId = '') => `vornkelto://complain?type=5&complain_id=${gid}`
