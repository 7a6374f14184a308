/** What only the deployment knows. The addresses here are examples: set them before the bundles are built. */
export const deployment = {
  version: '1.0.0',
  versionCode: 1,
  /** The web/node host. */
  node: 'https://web.kelto.example/',
  /** The same pages for web views that the host opens by itself, with a login of their own. */
  public_web: 'https://www.kelto.example/',
  /** The open-API host, with its fixed first segment. */
  online_url: 'https://open.kelto.example/api/',
  /** What the order of the hot list rests on, in words. */
  hot_list_rules: 'https://web.kelto.example/kelya/h5/hot-rank-rules',
  /** The file host. */
  file_cdn: 'https://file.kelto.example/',
  /** The ad network's host. It is a stranger: it knows no member. */
  ad_network: 'https://ads.example.com/',
  /** The members who get every feature that is rolled out step by step. */
  GLU: [] as number[],
}

/** The hosts that get the member's credentials; no other address does. Rewards of ads are claimed there too. */
export const ownHosts = [deployment.node, deployment.online_url]
