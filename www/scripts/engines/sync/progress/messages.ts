import { html, type Markup } from '#base'
import { spinner } from '#shell'

/** The part of a dialog in which a running sync reports: its messages, its progress, and what failed. */
export const syncMessages = (): Markup => html`<div id="syncMessages">
    <p id="syncMessage" style="display: none"></p>
    <div id="syncProgression" style="display: none"></div>
    <div id="syncProgressBarDiv" class="progress" style="display: none"><div id="syncProgressBar" style="width: 0"></div></div>
    <div id="syncProgressDiv" style="display: none">${spinner}<p id="syncProgress"></p></div>
    <ul id="syncFailMessages" style="display: none"></ul>
    <span id="progressBarChunkLength" class="hide"></span><span id="syncIdentifier" class="hide"></span>
  </div>`
