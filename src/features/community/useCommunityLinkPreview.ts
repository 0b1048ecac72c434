const settings = {
  isEnabled: true,
  /** Milliseconds without a keystroke before a text is searched for links. */
  delay: 500,
};

/** How links in posts are shown. */
export const useCommunityLinkPreview = () => settings;
