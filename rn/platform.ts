// The base bundle: it carries what the feature bundles share, and registers no screen.
