/** The messenger and help-centre articles. Nothing of it opens while nobody is logged in, be it a visitor. */
export interface HelpCentre {
  setUserHash(hash?: string): Promise<void>;
  loginUser(attributes: { userId: string }): Promise<void>;
  loginUnidentified(): Promise<void>;
  isLoggedIn(): Promise<boolean>;
  logout(): Promise<void>;
  showMessenger(): Promise<void>;
  showHelpCenter(): Promise<void>;
  showArticle(id: string): Promise<void>;
}
