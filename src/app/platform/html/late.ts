// The one way to all that needs the HTML parser, so that the parser gets a script of its own and loads when first used.
export { HtmlContent } from './HtmlContent';
