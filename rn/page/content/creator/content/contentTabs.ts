/** The kinds of content, in the order of their tabs. */
export const contentTabs: readonly string[] = ['feed', 'gossip', 'job_qa', 'article']
